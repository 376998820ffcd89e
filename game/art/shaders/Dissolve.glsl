// A line that is eaten away: 0 leaves it whole, 1 leaves nothing.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform float _Dissolver;

float grain(vec2 at) { return fract(sin(dot(at, vec2(12.9898, 78.233))) * 43758.5453); }

float cloud(vec2 at)
{
    vec2 cell = floor(at), part = fract(at);
    part *= part * (3.0 - 2.0 * part);
    return mix(mix(grain(cell), grain(cell + vec2(1, 0)), part.x), mix(grain(cell + vec2(0, 1)), grain(cell + vec2(1, 1)), part.x), part.y);
}

void main()
{
    float left = smoothstep(_Dissolver * 1.15 - 0.15, _Dissolver * 1.15, cloud(place.xy * 2.3) * 0.999 + 0.0001);
    result = texture(_MainTex, uv) * color * vec4(_Color.rgb * _Color.a, _Color.a) * (_Dissolver <= 0.0 ? 1.0 : left);
}
