namespace Brondelix.Content;

// What can be done to single bones of a moving skeleton.
public sealed partial class Toolshed
{
    Action[] BoneStations => [ChangedSkins, AimedBones];

    static SceneObject Beetle(float x)
    {
        var skeleton = Puppets.Characters.SkeletonOf("Beetle");
        var skin = new Material("Sprite") { Name = "Skin", Texture = Drawings.Art(skeleton.skins[0].attachments[0].art).texture };
        return At("Beetle", x, 0, 0.3f).With<MeshRenderer>(m => m.SharedMaterial = skin)
            .With<SkeletonRenderer>(s => s.skeleton = skeleton).With<ClipPlayer>(p => p.clip = skeleton.FindClip("Idle"));
    }

    /// Four beetles: a plain one, one without its horn, one with a golden head, and one with a shadow behind it.
    void ChangedSkins()
    {
        float x = Station(72, "Dressed", "the first is plain") + 10;
        Beetle(x);
        Beetle(x + 13).With<ChangeSpineAttachment>(c => c.spineChangingAttachment = [new() { slotToChange = "horn" }]);
        var painted = Beetle(x + 26);
        var gold = new Material(painted.Get<MeshRenderer>().SharedMaterial) { Name = "Gold", Color = new(1.7f, 2.2f, 0.5f) };
        painted.With<SpineOverrideMaterial>(s => (s.skeletonAnimator, s.slotName, s.material) = (s.Get<SkeletonRenderer>(), "head", gold));
        Beetle(x + 39).With<SpineShadow>(s => (s.color, s.positionOffset, s.scaleRatio) = (Color.Hex("#ffb040"), new(-1.5f, 0.8f, 0.2f), new(1.1f, 1.1f, 1)));
    }

    /// The first beetle's head follows a fly. A clip aims the second one's lantern, however the beetle's hand turns.
    void AimedBones()
    {
        float x = Station(64, "Led by a fly", "and a lantern, aimed") + 14;
        var fly = Moving(Drawn("Fly", x - 3, 12, "orchard/things/pip"), new(12, 0), seconds: 1.5f, wait: 0.3f);
        Beetle(x)
            .Child("Head", o => o.At(0, 7).With<BoneObject>(b => (b.bone, b.weight) = ("head", 0.07f))
                .With<IKgoToTarget>(i => (i.target, i.offset) = (fly.Transform, new(0, -2, 0))));
        Beetle(x + 26).Child("Hand", hand => hand.With<BoneObject>(b => b.bone = "hand").Child("Lantern", o => o.At(0, 0, -0.1f)
            .With<BoneOverride>().With<ClipPlayer>(p => p.clip = new ObjectClip("Aim", 4, true)
                .Field<BoneOverride>("", nameof(BoneOverride.overrideAlpha), (0, 0), (1, 1), (3, 1), (4, 0))
                .Field<BoneOverride>("", nameof(BoneOverride.angle), (0, 0), (2, 90), (4, 0)))
            .Child("Art", art => art.At(3, 0).Turned(90).Scaled(0.6f, 0.6f).Drawn("orchard/things/lantern"))));
    }
}
