layout(location=0) in vec2 aPlace;
out vec2 vPlace;

void main() {
    vPlace = aPlace * 0.5 + 0.5;
    gl_Position = vec4(aPlace, 0.0, 1.0);
}
