#include Haze.glsl
in vec2 vUv;
in vec3 vWorld;
uniform sampler2D uPicture;
out vec4 oColor;

void main() { oColor = vec4(haze(texture(uPicture, vUv).rgb, vWorld), 1.0); }
