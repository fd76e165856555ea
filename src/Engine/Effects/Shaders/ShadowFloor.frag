in vec2 vUv;
uniform sampler2D uShadow;
uniform vec4 uTint;         // what the ground is multiplied with
out vec4 oColor;

void main() {
    float shadow = texture(uShadow, vUv).r;
    shadow *= 1.0 - smoothstep(0.8, 1.0, vUv.y); // no shadow ends in a line where the near ground does
    oColor = vec4(mix(vec3(1.0), uTint.rgb, shadow * uTint.a), 1.0);
}
