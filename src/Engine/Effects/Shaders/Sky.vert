layout(location=0) in vec2 aPlace;
uniform vec4 uArea;         // the lower edge of the sky and its height, in parts of the picture
out vec2 vPlace;

void main() {
    vPlace = vec2(aPlace.x * 0.5 + 0.5, aPlace.y);
    gl_Position = vec4(aPlace.x, (uArea.x + aPlace.y * uArea.y) * 2.0 - 1.0, 0.0, 1.0);
}
