#include Light.glsl
in vec3 vNormal, vColor, vWorld, vLocal, vBelly, vSkin;
in vec4 vLight;
uniform vec4 uPattern;      // kind, strength, skin
uniform vec4 uPatch, uPatchRadius, uSecondPatch, uSecondPatchRadius;
out vec4 oColor;

float spots(vec3 p) { return smoothstep(0.30, 0.36, sin(p.x * 17.0) * sin(p.y * 15.0 + 1.0) * sin(p.z * 16.0)); }

float inside(vec3 middle, vec3 radius) { return smoothstep(1.02, 0.98, length((vLocal - middle) / radius)); }

// Markings lie on the back and narrow towards the belly, whose plates have fine lines between them.
vec3 marked(vec3 color) {
    float under = vSkin.x, along = vSkin.y, mark = 0.0;
    int kind = int(uPattern.x + 0.5);
    if (kind == 1) mark = smoothstep(0.0, 0.12, sin(along * 75.0) - 0.55 - under * 0.9) * step(0.01, along);
    else if (kind == 2) mark = spots(vLocal) * smoothstep(0.22, 0.05, vLocal.z);
    else if (kind == 3) mark = smoothstep(-0.42, -0.50, under) * step(0.01, along);
    else if (kind == 4) mark = max(smoothstep(0.16, 0.10, vLocal.y), smoothstep(0.22, 0.14, along) * step(0.01, along));
    color = mix(color, color * color * vec3(0.62, 0.50, 0.66), mark * uPattern.y);
    float belly = smoothstep(0.36, 0.42, under);
#ifdef CROWD
    color = mix(color, vBelly, belly);
#else
    color = mix(color, vBelly * (1.0 - 0.20 * smoothstep(0.80, 0.95, sin(along * 110.0))), belly);
#endif
    if (uPatch.w < 0.5) return color;
    return mix(color, vBelly, max(inside(uPatch.xyz, uPatchRadius.xyz), inside(uSecondPatch.xyz, uSecondPatchRadius.xyz)));
}

#ifndef CROWD
// What the elements do to a skin: pearl shimmers, embers glow from below, water shines at the rim, moss drinks the light.
vec3 element(vec3 c, vec3 color, int skin) {
    vec3 n = normalize(vNormal), v = normalize(uEye.xyz - vWorld);
    float edge = 1.0 - max(0.0, dot(n, v));
    if (skin == 1) return c + edge * edge * 0.30 * (0.5 + 0.5 * cos(vec3(0.0, 2.1, 4.2) + edge * 5.0 + n.y * 2.0));
    if (skin == 2) return c + color * vec3(0.20, 0.10, 0.02) * smoothstep(0.35, -0.75, n.y) + vec3(0.30, 0.10, 0.02) * edge * edge * edge;
    if (skin == 3) return c + vec3(0.10, 0.30, 0.38) * edge * edge + 0.40 * smoothstep(0.80, 0.86, dot(n, normalize(uSun.xyz + v * 0.6 + vec3(0.45, 0.3, 0.0))));
    return c * mix(vec3(0.90, 0.98, 0.92), vec3(1.06, 1.08, 0.94), smoothstep(-0.4, 0.7, n.y));
}
#endif

void main() {
    vec3 color = vSkin.z > 0.5 ? marked(vColor) : vColor;
    vec3 c = toon(vNormal, color, vWorld, vLocal.y);
#ifndef CROWD
    int skin = int(uPattern.z + 0.5);
    if (skin > 0) c = element(c, color, skin);
#endif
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
