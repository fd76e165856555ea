in vec2 vPlace;
uniform sampler2D uPicture;
uniform vec4 uStep;         // between two samples; half the breadth of the picture in the middle
out vec4 oColor;

#ifdef SOFTEN
void main() {
    vec3 sum = vec3(0.0);
    for (int y = 0; y < 8; y++)
        for (int x = 0; x < 8; x++) sum += texture(uPicture, vPlace + (vec2(x, y) - 3.5) * uStep.xy).rgb;
    oColor = vec4(sum / 64.0, 1.0);
}
#else
// At dusk, and darkest in the shade of what stands in the middle.
void main() {
    vec3 color = vec3(0.0);
    for (int i = 0; i < 4; i++) color += texture(uPicture, vPlace + (vec2(i & 1, i >> 1) - 0.5) * uStep.xy).rgb / 4.0;
    float light = mix(0.5, 1.0, smoothstep(0.0, 0.07, abs(vPlace.x - 0.5) - uStep.z));
    oColor = vec4(mix(color, vec3(0.30, 0.22, 0.55), 0.45) * light * 0.72, 1.0);
}
#endif
