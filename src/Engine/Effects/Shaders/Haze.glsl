uniform vec4 uEye;
uniform vec4 uAhead;
uniform vec4 uHaze;         // colour; how much of the farthest things it takes

vec3 haze(vec3 color, vec3 world) {
    float distance = dot(world.xz - uEye.xz, uAhead.xy);
    return mix(color, uHaze.rgb, clamp((distance - uAhead.z) / max(0.01, uAhead.w - uAhead.z), 0.0, 1.0) * uHaze.a);
}
