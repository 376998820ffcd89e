// Hot air: waves rise through it, and what is seen behind it, as of the last frame, sways with them.
uniform sampler2D _MainTex, _LastPicture;
uniform float _BumpAmt;             // how far, in shares of the picture's height

void main()
{
    float shape = smoothstep(0.0, 0.4, texture(_MainTex, uv).a * color.a);
    vec2 wave = vec2(sin(place.y * 2.2 - _Time.x * 9.0 + sin(place.x * 0.9)), 0.4 * sin(place.x * 1.7 + _Time.x * 6.0));
    vec2 bend = wave * _BumpAmt * vec2(_Pixels.y / _Pixels.x, 1);
    result = vec4(texture(_LastPicture, gl_FragCoord.xy * _Pixels.zw + bend).rgb, 1) * shape * 0.75;        // what is there shines through, or the bends would add up
}
