#include Haze.glsl
in vec3 vColor, vWorld;
in float vAlpha;
out vec4 oColor;

void main() { oColor = vec4(haze(vColor, vWorld), 1.0) * vAlpha; }
