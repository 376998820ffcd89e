// The arc of a blow, on a square round the striker: bright at its head, thinning out behind. It has no picture, so it needs no frames.
uniform vec4 _Color = vec4(1);
uniform float _UVoffsetX = 0;       // where its head is: 0 to 1, once round from behind

const float Tail = 0.45, Rim = 0.96, Width = 0.34, Soft = 0.02;

void main()
{
    vec2 at = uv * 2.0 - 1.0;
    float behind = _UVoffsetX - (atan(at.y, at.x) / 6.2831853 + 0.5);
    float width = Width * smoothstep(0.0, Soft, behind) * max(0.0, 1.0 - behind / Tail);
    float depth = Rim - length(at);
    float shown = smoothstep(0.0, Soft, min(depth, width - depth)) * _Color.a;
    result = vec4(_Color.rgb * shown, shown) * color;
}
