#include Haze.glsl
uniform vec4 uSun;          // where the light comes from
uniform vec4 uSunColor;
uniform vec4 uShade;        // what colours turn into on the dark side
uniform vec4 uSky;          // light from above

// Two steps of light, a shadow side that stays colourful, a warm rim on what looks up, one hard highlight between light and eye.
vec3 toon(vec3 n, vec3 eye, float highlight, vec3 color) {
    float d = dot(n, uSun.xyz), e = dot(n, eye);
    float lit = smoothstep(-0.08, 0.06, d) * 0.62 + smoothstep(0.50, 0.62, d) * 0.38;
    vec3 c = mix(color * color * uShade.rgb + color * vec3(0.20, 0.17, 0.33), color * uSunColor.rgb, lit);
    c += color * uSky.rgb * max(0.0, n.y) * 0.35;
    c += color * vec3(0.15, 0.10, 0.04) * max(0.0, -n.y);
    float rim = smoothstep(0.60, 0.74, 1.0 - max(0.0, e)) * smoothstep(-0.25, 0.45, n.y);
    c += rim * mix(vec3(1.0, 0.93, 0.78), color, 0.35) * 0.62;
    return c + smoothstep(0.955, 0.975, (d + e) * highlight) * 0.28;
}
