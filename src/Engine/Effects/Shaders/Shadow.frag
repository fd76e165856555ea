in float vAlpha;
out vec4 oColor;

void main() { oColor = vec4(vAlpha); }
