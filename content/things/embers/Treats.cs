using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Treats that hang on pegs over the roofs, to be snatched at a run. Each hangs by its string.
public sealed class Treats : ContentPart
{
    static readonly (string art, BonusType bonus, float value, float seconds, int weight)[] kinds =
    [
        ("chilli", BonusType.Speed, 1.25f, 4, 3), ("chestnut", BonusType.Damage, 2, 8, 1), ("soap", BonusType.Invincibility, 1, 5, 3),
        ("feather", BonusType.Gravity, 0.7f, 6, 2),
        ("thimble", BonusType.DamageReceiveMultiplier, 0.4f, 10, 3), ("berry", BonusType.Size, 1, 4, 1), ("hat", BonusType.SwapPlayers, 1, 0, 1),
    ];

    public override void Add(Pack pack)
    {
        foreach (var (art, _, _, _, _) in kinds) pack.Bundle(EnsureBundlePath(AssetBundleType.Gpe, Of(art).Name.ToLowerInvariant()), Of(art));
    }

    public static SceneObject Of(string art)
    {
        var (_, bonus, value, seconds, _) = Array.Find(kinds, kind => kind.art == art);
        return Template("Treat" + art).OnLayer(Layers.Finds).With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (2.6f, new(0, -1.5f), true))
            .Child("Art", o => o.Scaled(1.5f, 1.5f).Drawn("kiln/things/bonus-" + art).Sways(degrees: 12, seconds: 1.3f))
            .Child("Glow", o => o.At(0, -1.5f, 0.1f).Glows())
            .With<Treat>(t => (t.bonus, t.value, t.seconds, t.sign, t.takenFx) = (bonus, value, seconds, SignOf(art), PickupEffects.PowerTaken));
    }

    /// A sign that swings over the hero who took the treat, for as long as it helps. Each kind has its own place there.
    static SceneObject SignOf(string art)
    {
        int place = Array.IndexOf(LastingKinds, art);
        if (place < 0) return null;
        var sign = Template("Sign" + art).Child("Art", o => o.Scaled(0.6f, 0.6f).Drawn("kiln/things/bonus-" + art).Sways(degrees: 16, seconds: 0.9f));
        var script = AddScript(sign);
        var (who, seconds) = (script.Variable<SceneObject>("Player"), script.Variable<float>("Time"));
        script
            .State("It helps", new FollowWithTimeOffset
            {
                target = who,
                followers = new List<SceneObject> { sign },
                timeOffsetPerObject = 0.05f,
                movementSpeed = 400,
                xOffsetPerFollower = 0,
                yOffsetPerFollower = 0,
                globalOffset = new Vector3(2.2f * (place - 2), 9, 0),
            }, new DestroyObjectCustom { delay = seconds })
            .On("Bypass", "It is over")
            .State("It is over", new DestroyObjectCustom());
        return sign;
    }
    public static readonly string[] LastingKinds = ["chilli", "chestnut", "soap", "feather", "thimble"];

    /// A peg on which treats appear at random, one after another. The more weight a kind has, the more often it comes.
    public static SceneObject Peg() => Template("Peg").Child("Art", o => o.At(0, 0, 0.2f).Scaled(1.4f, 1.4f).Drawn("kiln/things/peg")).With<BonusSpawner>(s =>
    {
        (s.bonusRespawnTimeMin, s.bonusRespawnTimeMax, s.spawnPositions) = (0, 1, [s.Transform]);
        s.bonusList =
            [.. kinds.Select(kind =>
                new WeightedBonus { bonus = new() { bundleType = AssetBundleType.Gpe, bundleName = Of(kind.art).Name.ToLowerInvariant() }, weight = kind.weight })];
    });
}
