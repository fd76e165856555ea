#include Light.glsl
#include Wave.glsl
in vec4 vNormal, vColor, vWorld, vLocal, vBelly;    // see Figure.vert
uniform vec4 uPattern;      // kind, strength
uniform vec4 uPatch, uPatchRadius, uSecondPatch, uSecondPatchRadius;
#ifdef FADING
in float vAlpha;
#endif
out vec4 oColor;

float spots(vec3 p) { return smoothstep(0.30, 0.36, wave(p.x * 17.0) * wave(p.y * 15.0 + 1.0) * wave(p.z * 16.0)); }

float inside(vec3 middle, vec3 radius) { return smoothstep(1.02, 0.98, length((vLocal.xyz - middle) / radius)); }

vec3 marked(vec3 color) {
    float mark = 0.0;
    int kind = int(uPattern.x + 0.5);
    if (kind == 1) mark = smoothstep(0.45, 0.55, wave(vLocal.z * 24.0 + vLocal.y * 9.0 + abs(vLocal.x) * 5.0)) * smoothstep(0.12, -0.02, vLocal.z);
    else if (kind == 2) mark = spots(vLocal.xyz) * smoothstep(0.22, 0.05, vLocal.z);
    else if (kind == 3) mark = smoothstep(0.02, -0.06, vLocal.z + abs(vLocal.x) * 0.35);
    else if (kind == 4) mark = max(smoothstep(0.20, 0.14, vLocal.y), smoothstep(-0.62, -0.70, vLocal.z));
    color = mix(color, color * color * vec3(0.62, 0.50, 0.66), mark * vNormal.w * uPattern.y);
    float belly = max(inside(uPatch.xyz, uPatchRadius.xyz), inside(uSecondPatch.xyz, uSecondPatchRadius.xyz));
    return mix(color, vBelly.rgb, belly * vNormal.w);
}

void main() {
    vec3 color = marked(vColor.rgb);
    vec3 c = toon(vNormal.xyz, color, vWorld.xyz, vLocal.y);
    c = mix(c, color * 1.5, vLocal.w);
    c += vWorld.w * (color * 0.55 + vec3(0.22, 0.16, 0.10));
    c = haze(c, vColor.w);
#ifdef FADING
    vec3 cell = floor(vLocal.xyz * 22.0);
    cell = fract(cell * vec3(0.1031, 0.1030, 0.0973));
    cell += dot(cell, cell.yzx + 33.33);
    float grain = fract((cell.x + cell.y) * cell.z);
    if (grain < vBelly.w) discard;
    c = mix(vec3(1.6, 0.85, 0.35), c, smoothstep(0.0, 0.12, grain - vBelly.w + step(vBelly.w, 0.0)));
    oColor = vec4(c, 1.0) * vAlpha;
#else
    oColor = vec4(c, 1.0);
#endif
}
