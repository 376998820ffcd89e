// Passes a picture on as it is.
// blend: none
uniform sampler2D _MainTex;

void main()
{
    result = texture(_MainTex, uv);
}
