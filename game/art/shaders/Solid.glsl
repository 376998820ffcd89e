// Passes a picture on without holes.
// blend: none
uniform sampler2D _MainTex;

void main()
{
    result = vec4(texture(_MainTex, uv).rgb, 1);
}
