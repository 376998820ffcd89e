// The mean of four places round each pixel.
// blend: none
uniform sampler2D _MainTex;
uniform vec4 _TapsA, _TapsB;        // two places each, in shares of the picture

void main()
{
    result = 0.25 * (texture(_MainTex, uv + _TapsA.xy) + texture(_MainTex, uv + _TapsA.zw) + texture(_MainTex, uv + _TapsB.xy) + texture(_MainTex, uv + _TapsB.zw));
}
