/// What kind of thing an object is when others look for it, stand on it or hit it. Stored data contains the numbers, so they must stay as they are.
public static class Layers
{
    public const int
        Default = 0, Clouds = 1, IgnoreRaycast = 2, Art = 3, Water = 4, UI = 5, BackgroundArt = 6, SlideZone = 7,
        SecondaryGround = 8, Ground = 9, OnlyPlayerGround = 10, ArtSetting = 11, Enemy = 12, CharacterCollision = 13,
        Player = 14, PlayerCharacterCollision = 15, PlayerDamageReceiver = 16, PlayerFightCollider = 17,
        EnemyDamageReceiver = 18, DamageToPlayer = 19, SecondaryGroundCollider = 20, Player_HitPlayer = 21, LevelDesign = 22, Projectile = 23,
        Soul = 24, SoulGround = 25, Finds = 26, Magnet = 27, SoulMagnet = 28, ForegroundArt = 29, LavaToStone = 30, Aura = 31;

    static readonly string[] names = new string[32];

    static Layers()
    {
        Array.Fill(names, "");
        foreach (var field in typeof(Layers).GetFields()) names[(int)field.GetRawConstantValue()] = field.Name;
        names[IgnoreRaycast] = "Ignore Raycast";
        names[SlideZone] = "Level Design";                  // with a space, because "LevelDesign" is another layer
    }

    public static string NameOf(int layer) => names[layer];

    /// Returns -1 for an unknown name.
    public static int Find(string name) => name == "" ? -1 : Array.IndexOf(names, name);

    public static LayerMask Mask(params ReadOnlySpan<string> layerNames)
    {
        var mask = LayerMask.None;
        foreach (var name in layerNames)
            if (Find(name) is >= 0 and var layer) mask |= LayerMask.Of(layer);
        return mask;
    }
}
