// The shadows of clouds. Two copies of their pattern are bent by the wind by turns, so that neither is seen springing back.
// blend: none
uniform sampler2D _TextureA, _TextureB, _UVDistorsion, _ColorRamp;
uniform float _DistorsionA, _DistorsionB, _AlphaAB, _ShadowIntensity, _ShadowIntensityOffset, _ScrollSpeedX, _ScrollSpeedY;

void main()
{
    vec2 wind = texture(_UVDistorsion, uv).rg * 2.0 - 1.0, at = uv + vec2(_ScrollSpeedX, _ScrollSpeedY);
    float light = mix(texture(_TextureA, at + wind * _DistorsionA).r, texture(_TextureB, at + wind * _DistorsionB).r, _AlphaAB);
    result = texture(_ColorRamp, vec2(clamp(light * _ShadowIntensity + _ShadowIntensityOffset, 0.002, 0.998), 0.5));
}
