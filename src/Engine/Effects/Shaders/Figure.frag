#include Light.glsl
#include Wave.glsl
in vec4 vNormal, vEye, vColor, vBelly;      // see Figure.vert
in vec2 vLight;
#ifndef PLAIN
in vec4 vLocal;
uniform vec4 uPattern;      // kind, strength, skin
uniform vec4 uPatch, uPatchRadius, uSecondPatch, uSecondPatchRadius;
#endif
#ifdef FADING
in vec2 vFade;
#endif
out vec4 oColor;

#ifdef PLAIN
vec3 marked(vec3 color) { return mix(color, vBelly.rgb, smoothstep(0.36, 0.42, vBelly.w)); }
#else
float spots(vec3 p) { return smoothstep(0.30, 0.36, wave(p.x * 17.0) * wave(p.y * 15.0 + 1.0) * wave(p.z * 16.0)); }

float inside(vec3 middle, vec3 radius) { return smoothstep(1.02, 0.98, length((vLocal.xyz - middle) / radius)); }

// Markings lie on the back and narrow towards the belly, whose plates have fine lines between them.
vec3 marked(vec3 color) {
    if (vBelly.w < -1.5) return color;
    float under = vBelly.w, along = vLocal.w, mark = 0.0;
    int kind = int(uPattern.x + 0.5);
    if (kind == 1) mark = smoothstep(0.0, 0.12, wave(along * 75.0) - 0.55 - under * 0.9) * step(0.01, along);
    else if (kind == 2) mark = spots(vLocal.xyz) * smoothstep(0.22, 0.05, vLocal.z);
    else if (kind == 3) mark = smoothstep(-0.42, -0.50, under) * step(0.01, along);
    else if (kind == 4) mark = max(smoothstep(0.16, 0.10, vLocal.y), smoothstep(0.22, 0.14, along) * step(0.01, along));
    color = mix(color, color * color * vec3(0.62, 0.50, 0.66), mark * uPattern.y);
    float belly = smoothstep(0.36, 0.42, under);
#ifdef MARKED
    color = mix(color, vBelly.rgb, belly);
#else
    color = mix(color, vBelly.rgb * (1.0 - 0.20 * smoothstep(0.80, 0.95, wave(along * 110.0))), belly);
#endif
    if (uPatch.w < 0.5) return color;
    return mix(color, vBelly.rgb, max(inside(uPatch.xyz, uPatchRadius.xyz), inside(uSecondPatch.xyz, uSecondPatchRadius.xyz)));
}
#endif

#if defined(FINE) || defined(FADING)
// What the elements do to a skin: pearl shimmers, embers glow from below, water shines at the rim, moss drinks the light.
vec3 element(vec3 c, vec3 n, vec3 v, vec3 color, int skin) {
    float edge = 1.0 - max(0.0, dot(n, v));
    if (skin == 1) return c + edge * edge * 0.30 * (0.5 + 0.5 * cos(vec3(0.0, 2.1, 4.2) + edge * 5.0 + n.y * 2.0));
    if (skin == 2) return c + color * vec3(0.20, 0.10, 0.02) * smoothstep(0.35, -0.75, n.y) + vec3(0.30, 0.10, 0.02) * edge * edge * edge;
    if (skin == 3) return c + vec3(0.10, 0.30, 0.38) * edge * edge + 0.40 * smoothstep(0.80, 0.86, dot(n, normalize(uSun.xyz + v * 0.6 + vec3(0.45, 0.3, 0.0))));
    return c * mix(vec3(0.90, 0.98, 0.92), vec3(1.06, 1.08, 0.94), smoothstep(-0.4, 0.7, n.y));
}
#endif

void main() {
    vec3 color = marked(vColor.rgb), n = normalize(vNormal.xyz);
    vec3 c = toon(n, vEye.xyz, vNormal.w, color) * vEye.w;
#if defined(FINE) || defined(FADING)
    int skin = int(uPattern.z + 0.5);
    if (skin > 0) c = element(c, n, vEye.xyz, color, skin);
#endif
    c = mix(c, color * 1.5, vLight.y);
    c += vLight.x * (color * 0.55 + vec3(0.22, 0.16, 0.10));
    c = haze(c, vColor.w);
#ifdef FADING
    vec3 cell = floor(vLocal.xyz * 22.0);
    cell = fract(cell * vec3(0.1031, 0.1030, 0.0973));
    cell += dot(cell, cell.yzx + 33.33);
    float grain = fract((cell.x + cell.y) * cell.z);
    if (grain < vFade.x) discard;
    c = mix(vec3(1.6, 0.85, 0.35), c, smoothstep(0.0, 0.12, grain - vFade.x + step(vFade.x, 0.0)));
    oColor = vec4(c, 1.0) * vFade.y;
#else
    oColor = vec4(c, 1.0);
#endif
}
