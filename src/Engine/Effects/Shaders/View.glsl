uniform mat4 uView;
uniform vec4 uEye;          // the camera's place
uniform vec4 uAhead;        // its level direction; where the haze begins and where it is full
uniform vec4 uBend;         // where the ground begins to fall, and how fast

float ahead(vec3 world) { return dot(world.xz - uEye.xz, uAhead.xy); }

float hazeAt(vec3 world) { return clamp((ahead(world) - uAhead.z) / max(0.01, uAhead.w - uAhead.z), 0.0, 1.0); }

vec4 seen(vec3 world) {
    float beyond = max(0.0, ahead(world) - uBend.x);
    return uView * vec4(world.x, world.y - uBend.y * beyond * beyond, world.z, 1.0);
}
