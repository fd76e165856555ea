#include Haze.glsl
in vec3 vColor;
in float vAlpha, vHaze;
out vec4 oColor;

void main() { oColor = vec4(haze(vColor, vHaze), 1.0) * vAlpha; }
