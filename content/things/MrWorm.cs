using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Mr Worm would like a quiet evening. He neither helps nor hurts anybody: he is only there to make players smile.
public static class MrWorm
{
    public const float BehindZ = 0.9f;              // units behind the players

    static readonly string[] faces = ["content", "shocked", "cross", "dizzy"];

    public static SceneObject In(string hat)
    {
        var worm = Template("Worm").Drawn("orchard/worm/body").Child("Hat", o => o.At(0, 0, -0.005f).Drawn("orchard/worm/" + hat));
        foreach (string face in faces) worm.Child(face, o => o.At(0, 0, -0.01f).Drawn("orchard/worm/" + face).Active = face == faces[0]);
        return worm;
    }

    /// Changes his face at the given seconds of a clip.
    public static ObjectClip Faces(this ObjectClip clip, string worm, params (float from, string face)[] looks)
    {
        foreach (string face in faces) clip.Switch($"{worm}/{face}", [.. looks.Select(each => (SwitchKey)(each.from, each.face == face))]);
        return clip;
    }

    public static void PutScene(SceneObject scene, float x, float y, Clip clip, string sound, SwitchCondition cue) => When(cue)
        .Then(Act(scene, x, y, clip, sound));

    public static ClipActivable Act(SceneObject scene, float x, float y, Clip clip, string sound)
    {
        var place = LevelPart.World(x, y);
        return LevelPart.Put(scene, x, y).At(place.X, place.Y, BehindZ).WithOnOffClips(clip, sound, new ObjectClip("Off", 0.1f), "");
    }
}
