// Air that bends what is seen through it, as of the last frame.
uniform sampler2D _MainTex, _LastPicture;
uniform float _BumpAmt;             // how far, in shares of the picture's height

void main()
{
    float shape = texture(_MainTex, uv).a * color.a;
    vec2 outward = uv * 2.0 - 1.0;
    vec2 bend = outward * sin(length(outward) * 9.0 - _Time.x * 14.0) * _BumpAmt * vec2(_Pixels.y / _Pixels.x, 1);
    result = vec4(texture(_LastPicture, gl_FragCoord.xy * _Pixels.zw + bend).rgb, 1) * shape * 0.6;         // what is there shines through, or the bends would add up
}
