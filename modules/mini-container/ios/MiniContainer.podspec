Pod::Spec.new do |s|
  s.name             = 'MiniContainer'
  s.version          = '1.0.0'
  s.summary          = "Runs a mini's bundle in a runtime of its own"
  s.author           = ''
  s.homepage         = ''
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true

  s.dependency 'Expo'
  s.dependency 'ExpoModulesCore'
  s.dependency 'React-RCTAppDelegate'
  s.dependency 'ReactAppDependencyProvider'

  s.source_files = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
