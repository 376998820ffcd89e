// A surface that moves over itself: a cell of a sheet, flowing lava, or two drifting layers of which one is always seen.
uniform sampler2D _MainTex;
uniform vec4 _MainTex_ST = vec4(1, 1, 0, 0);    // the part of the texture that is shown: its size, and where it begins
uniform vec4 _Color = vec4(1);
uniform float _Uoffset;         // lengths of the texture
uniform vec4 _Flow = vec4(1, 0, 0, 0);          // the way in which the two layers drift, and how much they curl
uniform float _DistorsionA, _DistorsionB, _AlphaAB;

vec4 layer(vec2 at, float way)
{
    vec2 curl = _Flow.z * vec2(sin(at.y * 19.0 + at.x * 7.0), cos(at.x * 17.0 - at.y * 5.0));
    return texture(_MainTex, at - (_Flow.xy + curl) * way);
}

void main()
{
    vec2 at = uv * _MainTex_ST.xy + _MainTex_ST.zw + vec2(_Uoffset, 0);
    vec4 c = mix(layer(at, _DistorsionA), layer(at, _DistorsionB), _AlphaAB);
    result = c * color * vec4(_Color.rgb * _Color.a, _Color.a);
}
