#include Haze.glsl
in vec2 vUv;
in float vHaze;
uniform sampler2D uPicture;
out vec4 oColor;

void main() { oColor = vec4(haze(texture(uPicture, vUv).rgb, vHaze), 1.0); }
