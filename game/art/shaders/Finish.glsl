// The last touch: what moves fast is smeared, the place's colours, the soft foreground, the glow of bright places, darker corners.
// blend: none
uniform sampler2D _MainTex, _Glow, _Front, _Velocity, _LUTRtExposure;
uniform float _GlowStrength, _FrontStrength;
uniform vec4 _Corners = vec4(1);

const float Side = 16.0;            // steps of each colour in the look-up table
const float Smear = 0.09;           // shares of the picture's height for the fastest

vec3 graded(vec3 c)
{
    c = clamp(c, 0.0, 1.0) * (Side - 1.0);
    float low = min(floor(c.b), Side - 2.0);
    vec2 at = (c.rg + 0.5) / vec2(Side * Side, Side);
    return mix(texture(_LUTRtExposure, at + vec2(low / Side, 0)).rgb, texture(_LUTRtExposure, at + vec2((low + 1.0) / Side, 0)).rgb, c.b - low);
}

vec3 seen()
{
    vec3 c = texture(_MainTex, uv).rgb;
#ifdef HAS_VelocityStrength
    vec2 speed = texture(_Velocity, uv).rg * 2.0 - 1.0;
    if (dot(speed, speed) < 0.002) return c;
    vec2 way = speed * Smear * vec2(_Pixels.y / _Pixels.x, 1);
    for (float i = 1.0; i < 6.0; i++) c += texture(_MainTex, uv - way * (i / 6.0)).rgb;
    c /= 6.0;
#endif
    return c;
}

void main()
{
    vec3 c = seen();
#ifdef HAS_FrontStrength
    vec4 front = texture(_Front, uv) * _FrontStrength;
    c = c * (1.0 - front.a) + front.rgb;
#endif
#ifdef HAS_GlowStrength
    vec3 glow = texture(_Glow, uv).rgb * _GlowStrength;
    c += glow - glow * c;
#endif
#ifdef HAS_HasColors
    c = graded(c);
#endif
    float outward = length((uv - vec2(0.5, 0.52)) * vec2(1, _Pixels.y / _Pixels.x)) / 0.62;
    result = vec4(c * mix(vec3(1), _Corners.rgb, clamp((outward - 0.55) / 0.45, 0.0, 1.0)), 1);
}
