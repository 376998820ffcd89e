// Still water: what stands above its edge, upside down, stirred a little. Without a picture to mirror it is plain.
uniform sampler2D _MainTex, _LastPicture;
uniform vec4 _Color = vec4(1);          // of the water; alpha says how much of it covers the mirrored picture
uniform float _horizonLevel;            // where the water begins, from the picture's lower edge
uniform float _MirrorStrength;
uniform vec4 _objectPosition;           // no two waters ripple in step

void main()
{
    vec4 surface = texture(_MainTex, uv) * color;
    vec2 at = gl_FragCoord.xy * _Pixels.zw;
    float depth = max(_horizonLevel - at.y, 0.0);
    float stir = sin(depth * 420.0 / (1.0 + depth * 12.0) - _Time.x * 2.2 + _objectPosition.x) * (0.0012 + depth * 0.012);
    vec2 above = vec2(at.x + stir, min(_horizonLevel + depth * 1.15 + stir * 0.6, 0.998));
    vec3 seen = mix(_Color.rgb, texture(_LastPicture, above).rgb, _MirrorStrength * (1.0 - _Color.a) * (1.0 - smoothstep(0.25, 0.7, depth)));
    seen = mix(seen, vec3(1.0, 0.94, 0.86), 0.6 * smoothstep(0.95, 0.97, uv.y));          // the light lies on its edge
    result = vec4(seen * surface.a, surface.a);
}
