// A ring of light on a square: faint within, bright at its rim. It has no picture, so that it is sharp at any size.
// blend: screen
uniform vec4 _Color = vec4(1);
uniform float _ForceDissolve = 1;   // -1 is unseen, 1 all there

void main()
{
    float away = length(uv * 2.0 - 1.0);
    float rim = smoothstep(0.86, 0.955, away) * (1.0 - smoothstep(0.975, 1.0, away));
    float within = 0.04 + 0.13 * smoothstep(0.2, 0.95, away);
    vec3 light = max(vec3(rim), vec3(1.0, 0.78, 0.42) * within * (1.0 - smoothstep(0.97, 1.0, away)));
    result = vec4(_Color.rgb * light * ((_ForceDissolve * 0.5 + 0.5) * _Color.a), 0) * color;
}
