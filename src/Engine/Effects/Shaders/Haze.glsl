uniform vec4 uHaze;         // colour; how much of the farthest things it takes

vec3 haze(vec3 color, float strength) { return mix(color, uHaze.rgb, strength * uHaze.a); }
