#include Light.glsl
in vec3 vNormal, vColor, vWorld, vLocal, vBelly;
in vec4 vLight;
in float vPattern;
uniform vec4 uPattern;      // kind, strength
uniform vec4 uPatch, uPatchRadius, uSecondPatch, uSecondPatchRadius;
out vec4 oColor;

float spots(vec3 p) { return smoothstep(0.30, 0.36, sin(p.x * 17.0) * sin(p.y * 15.0 + 1.0) * sin(p.z * 16.0)); }

float inside(vec3 middle, vec3 radius) { return smoothstep(1.02, 0.98, length((vLocal - middle) / radius)); }

vec3 marked(vec3 color) {
    float mark = 0.0;
    int kind = int(uPattern.x + 0.5);
    if (kind == 1) mark = smoothstep(0.45, 0.55, sin(vLocal.z * 24.0 + vLocal.y * 9.0 + abs(vLocal.x) * 5.0)) * smoothstep(0.12, -0.02, vLocal.z);
    else if (kind == 2) mark = spots(vLocal) * smoothstep(0.22, 0.05, vLocal.z);
    else if (kind == 3) mark = smoothstep(0.02, -0.06, vLocal.z + abs(vLocal.x) * 0.35);
    else if (kind == 4) mark = max(smoothstep(0.20, 0.14, vLocal.y), smoothstep(-0.62, -0.70, vLocal.z));
    color = mix(color, color * color * vec3(0.62, 0.50, 0.66), mark * vPattern * uPattern.y);
    float belly = max(inside(uPatch.xyz, uPatchRadius.xyz), inside(uSecondPatch.xyz, uSecondPatchRadius.xyz));
    return mix(color, vBelly, belly * vPattern);
}

void main() {
    vec3 color = marked(vColor);
    vec3 c = toon(vNormal, color, vWorld, vLocal.y);
    c = mix(c, color * 1.5, vLight.y);
    c += vLight.x * (color * 0.55 + vec3(0.22, 0.16, 0.10));
    c = haze(c, vWorld);
#ifdef FADING
    vec3 cell = floor(vLocal * 22.0);
    float grain = fract(sin(dot(cell, vec3(12.9898, 78.233, 37.719))) * 43758.5453);
    if (grain < vLight.z) discard;
    c = mix(vec3(1.6, 0.85, 0.35), c, smoothstep(0.0, 0.12, grain - vLight.z + step(vLight.z, 0.0)));
    oColor = vec4(c, 1.0) * vLight.w;
#else
    oColor = vec4(c, 1.0);
#endif
}
