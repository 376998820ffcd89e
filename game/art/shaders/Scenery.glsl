// A plane of scenery: mist that thickens with height, light on the edges that face the sun, and the glow of lanterns near it.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform float _Steepness = 1;   // of what fades between the corners of a mesh: 3 is solid after a third of the way
uniform vec4 _Mist;             // colour
uniform vec4 _MistHeights;      // from one height to another, in units, and how thick it is at each
uniform vec4 _Rim;              // colour and strength
uniform vec4 _RimWay;           // how far the edge light reaches, in pixels of a picture 1080 high
uniform vec4 _LightA, _LightB, _LightC, _LightD;                        // x, y, reach, strength
uniform vec4 _LightAColor, _LightBColor, _LightCColor, _LightDColor;    // alpha 1 covers, 0 shines through
uniform sampler2D _ShadowRendering, _GradientFogRendering;              // of the whole level: the clouds' shadows, and the haze by depth
uniform float _ShadowScale, _StartFogZ, _IntensityFogZ;
uniform float FogAlphaGlobal = 1.0;
uniform vec4 FogMask;           // a clearing: x, y, how far it has opened, and how sharp its rim is

const float Clearing = 60.0;    // units, when it is open

vec3 lit(vec3 surface, float alpha, vec4 light, vec4 shine)
{
    if (light.w <= 0.0) return surface;
    float amount = light.w * pow(max(1.0 - distance(place.xy, light.xy) / light.z, 0.0), 2.2);
    vec3 glow = shine.rgb * alpha * amount;
    return surface * (1.0 - mix(glow, vec3(amount), shine.a)) + glow;
}

vec3 clouded(vec3 surface)
{
    vec4 light = texture(_ShadowRendering, place.xy * _ShadowScale);
    return surface * mix(vec3(1), light.rgb + 1.0 - light.a, 1.0 - smoothstep(60.0, 300.0, place.z));
}

vec3 hazy(vec3 surface, float alpha)
{
    vec4 fog = texture(_GradientFogRendering, vec2((place.z - _StartFogZ) * _IntensityFogZ, 0.5)) * FogAlphaGlobal;
    if (FogMask.z > 0.0) fog *= smoothstep(FogMask.w * 0.8, 1.0, distance(place.xy, FogMask.xy) / (Clearing * FogMask.z));
    return surface * (1.0 - fog.a) + fog.rgb * alpha;
}

void main()
{
    vec4 c = texture(_MainTex, uv) * color * vec4(_Color.rgb * _Color.a, _Color.a);
#ifdef HAS_Steepness
    c *= min(_Steepness, 1.0 / max(color.a, 0.001));
#endif
#ifdef HAS_Rim
    vec2 way = _RimWay.xy * _Pixels.y / 1080.0;
    float edge = c.a - min(c.a, texture(_MainTex, uv + dFdx(uv) * way.x + dFdy(uv) * way.y).a);
    vec3 shine = _Rim.rgb * _Rim.a * edge;
    c.rgb += shine - shine * c.rgb;
#endif
#ifdef HAS_Mist
    float height = clamp((place.y - _MistHeights.x) / (_MistHeights.y - _MistHeights.x), 0.0, 1.0);
    c.rgb = mix(c.rgb, _Mist.rgb * c.a, mix(_MistHeights.z, _MistHeights.w, height));
#endif
#ifdef HAS_HasClouds
    c.rgb = clouded(c.rgb);
#endif
#ifdef HAS_HasFog
    if (place.z > _StartFogZ) c.rgb = hazy(c.rgb, c.a);
#endif
#ifdef HAS_LightA
    c.rgb = lit(c.rgb, c.a, _LightA, _LightAColor);
#endif
#ifdef HAS_LightB
    c.rgb = lit(c.rgb, c.a, _LightB, _LightBColor);
#endif
#ifdef HAS_LightC
    c.rgb = lit(c.rgb, c.a, _LightC, _LightCColor);
#endif
#ifdef HAS_LightD
    c.rgb = lit(c.rgb, c.a, _LightD, _LightDColor);
#endif
    result = c;
}
