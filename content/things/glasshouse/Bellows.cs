namespace Brondelix.Content;

/// Bellows that a hero can carry. They blow away the steam around him, so that players can see there.
public static class Bellows
{
    public static SceneObject Lying()
    {
        var bellows = Template("Bellows").With<BoneFollower>(f =>
        {
            f.boneName = "Bone_Projectile";
            (f.followBoneRotation, f.followBoneScaleXY, f.offsetDependOnFlip) = (false, false, true);
        })
            .With<Animator>(a => a.graph = MakeGraph())
            .Child("Skin", o => o.At(0, 1.2f, -0.05f).Child("Open", art => art.Drawn("panes/bellows"))
                .Child("Shut", art => art.Drawn("panes/bellows-shut").Off()).Child("Puff", art => art.At(6, 0.4f).Drawn("panes/puff").Off()))
            .Child("Glyph", o => o.At(0.8f, 11, -1).Scaled(2.6f, 2.6f))
            .Child(Prompts.Zone(ActionId.Grab, width: 6, glyphAt: 9));
        return bellows.With<Holdable>(h =>
        {
            (h.inputNeeded, h.boneF, h.toHide) = (bellows.GetBelow<InputNeeded>(true), bellows.Get<BoneFollower>(), bellows.Transform.Find("Skin").Object);
            (h.inputToMakeAction, h.inputSprite, h.canBeStolen) = (ActionId.Controlled_Action, Drawings.Art("panes/bellows"), true);
            h.useGlyph = bellows.Transform.Find("Glyph").Object;
            (h.waitToBeGrabbedAnim, h.toPlayIdle, h.toPlayOnUse) = ("Waiting", "Held", "Blown");
            (h.baseOffset, h.offsetOnUse, h.useDuration, h.fxOnTeleport) = (new(0.6f, -0.6f), new(0.6f, -0.6f), 0.6f, FightEffects.HandOver);
        }).With<FogHoover>(f => (f.holdable, f.durationIn, f.durationOut) = (f.Get<Holdable>(), 0.5f, 2.5f));
    }

    static AnimatorGraph MakeGraph()
    {
        var graph = new AnimatorGraph { Name = "Bellows" };
        var layer = graph.Layer("Base");
        layer.State("Waiting", new ObjectClip("Waiting", 3, true).Turn("Skin", (0, 0), (2.4f, 0), (2.5f, 8), (2.65f, -6), (2.8f, 0), (3, 0)));
        layer.State("Held", new ObjectClip("Held", 1.6f, true).Turn("Skin", (0, 0), (0.8f, 4), (1.6f, 0)).Switch("Skin/Open", (0, true))
            .Switch("Skin/Shut", (0, false)).Switch("Skin/Puff", (0, false)));
        layer.State("Blown", new ObjectClip("Blown", 0.5f).Switch("Skin/Open", (0, false), (0.4f, true)).Switch("Skin/Shut", (0, true), (0.4f, false))
            .Switch("Skin/Puff", (0, true), (0.4f, false))
            .Place("Skin/Puff", (0, 6, 0.4f), (0.4f, 13, 1))).To("Held").AtEnd();
        return graph;
    }
}
