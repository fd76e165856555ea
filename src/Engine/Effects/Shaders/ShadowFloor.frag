in vec2 vUv;
uniform sampler2D uShadow;
uniform vec4 uTint;         // what the ground is multiplied with
out vec4 oColor;

void main() {
    const float r = 1.6 / 512.0;
    float shadow = texture(uShadow, vUv).r * 0.28 + 0.18 * (
        texture(uShadow, vUv + vec2(r, r * 0.4)).r + texture(uShadow, vUv - vec2(r, r * 0.4)).r +
        texture(uShadow, vUv + vec2(-r * 0.4, r)).r + texture(uShadow, vUv + vec2(r * 0.4, -r)).r);
    shadow *= 1.0 - smoothstep(0.8, 1.0, vUv.y); // no shadow ends in a line where the near ground does
    oColor = vec4(mix(vec3(1.0), uTint.rgb, shadow * uTint.a), 1.0);
}
