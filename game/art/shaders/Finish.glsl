// The last touch: the soft foreground, the glow of bright places, darker corners.
// blend: none
uniform sampler2D _MainTex, _Glow, _Front;
uniform float _GlowStrength, _FrontStrength;
uniform vec4 _Corners = vec4(1);

void main()
{
    vec4 front = texture(_Front, uv) * _FrontStrength;
    vec3 c = texture(_MainTex, uv).rgb * (1.0 - front.a) + front.rgb;
    vec3 glow = texture(_Glow, uv).rgb * _GlowStrength;
    c += glow - glow * c;
    float outward = length((uv - vec2(0.5, 0.52)) * vec2(1, _Pixels.y / _Pixels.x)) / 0.62;
    result = vec4(c * mix(vec3(1), _Corners.rgb, clamp((outward - 0.55) / 0.45, 0.0, 1.0)), 1);
}
