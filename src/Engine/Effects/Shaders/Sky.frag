in vec2 vPlace;
uniform sampler2D uPicture;
uniform vec4 uLook;         // how much of the picture is seen across and up, how far it has drifted, how high it begins
out vec4 oColor;

void main() { oColor = texture(uPicture, vec2((vPlace.x - 0.5) * uLook.x + 0.5 + uLook.z, 1.0 - (vPlace.y * uLook.y + uLook.w))); }
