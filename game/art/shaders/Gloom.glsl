// Darkness over a stretch of a level, soft at its ends, with pools of light in it.
uniform vec4 _Color = vec4(1);
uniform vec4 _Stretch;          // left and right end, the height at which it has thinned out, and the units over which it does
uniform vec4 _Pool0, _Pool1, _Pool2, _Pool3, _Pool4, _Pool5, _Pool6, _Pool7, _Pool8, _Pool9;        // x, y, reach, strength

float shade(vec4 pool)
{
    return pool.w <= 0.0 ? 1.0 : 1.0 - pool.w * (1.0 - smoothstep(0.35 * pool.z, pool.z, distance(place.xy, pool.xy)));
}

void main()
{
    float inside = smoothstep(0.0, _Stretch.w, min(place.x - _Stretch.x, _Stretch.y - place.x)) * smoothstep(0.0, _Stretch.w, _Stretch.z - place.y);
    float dark = 1.0;
#ifdef HAS_Pools
    dark = shade(_Pool0) * shade(_Pool1) * shade(_Pool2) * shade(_Pool3) * shade(_Pool4)
        * shade(_Pool5) * shade(_Pool6) * shade(_Pool7) * shade(_Pool8) * shade(_Pool9);
#endif
    result = vec4(_Color.rgb, 1) * _Color.a * inside * dark;
}
