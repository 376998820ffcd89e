namespace Brondelix.Content;

/// A lantern that any blow or thrown thing lights for good. It hangs by its top; a level wires its `CollisionSwitchCondition` to what it opens.
public static class DarkLantern
{
    const float Size = 0.7f, Middle = -2.4f;

    public static SceneObject Make()
    {
        var lantern = Template("DarkLantern").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(3, 4), new(0, Middle), true))
            .Child("Husk", o => o.Scaled(Size, Size).Drawn("orchard/things/lantern", Heroes.Unlit));
        var light = new SceneObject("Light", lantern.Transform).Off()
            .Child("Glow", o => o.At(0, Middle, -0.01f).With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art("orchard/things/glow"), Evening.Shine(1))))
            .Child("Skin", o => o.At(0, 0, -0.02f).Scaled(Size, Size).Drawn("orchard/things/lantern"))
            .Plays(new ObjectClip("Flare", 0.6f).Scale("Glow", (0, 0, 0), (0.15f, 2.4f, 2.4f), (0.6f, 1.4f, 1.4f))
                .Scale("Skin", (0, Size, Size), (0.1f, 1.3f * Size, 1.1f * Size), (0.35f, Size, Size)));
        var struck = lantern.Put<CollisionSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.PlayerFightCollider, Layers.Projectile));
        var lighter = lantern.Put<EnableActivable>(e => e.references = [light]);
        lantern.Put<Switch>(s => s.conditions = [new() { trigger = struck }]).Then(lighter);
        return lantern;
    }
}
