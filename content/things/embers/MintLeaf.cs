namespace Brondelix.Content;

/// A leaf to carry along, which grows in a pot. Its cold breath reaches 21 units ahead, and from 12 units below its bearer to 26 above.
public static class MintLeaf
{
    const float Reach = 21, ReachBelow = 12, ReachAbove = 26; // units
    const string BreathTag = "LavaToStone";                   // this tag tells blocks that the breath isn't a blow

    /// The pot stands on the ground. `atOnce` hands the leaf to the first hero straight away.
    public static SceneObject InPot(bool atOnce = false) => Template("MintPot")
        .Child("Pot", o => o.At(0, 0, 0.3f).Drawn("embers/clay/mint-pot-empty")).Child(Leaf(atOnce), o => o.At(0, 2.6f));

    static SceneObject Leaf(bool atOnce)
    {
        var leaf = Template("MintLeaf").With<BoneFollower>(f =>
        {
            f.boneName = "Bone_Projectile";
            (f.followBoneRotation, f.followBoneScaleXY, f.offsetDependOnFlip) = (false, false, true);
        })
            .With<Animator>(a => a.graph = MakeGraph())
            .Child("Leaf", o => o.At(0, 0, -0.05f).Drawn("embers/clay/mint-leaf"))
            .Child("Air", air => air.OnLayer(Layers.LavaToStone).Tagged(BreathTag).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(Reach + 2, ReachAbove + ReachBelow), new(Reach / 2 - 1, (ReachAbove - ReachBelow) / 2), true))
                .With<CollidingEnumerator>(e => (e.mask, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.LavaToStone), false, false)))
            .Child("Glyph", o => o.At(0.8f, 11, -1).Scaled(2.6f, 2.6f))
            .Child(Prompts.Zone(ActionId.Grab, width: 6, glyphAt: 9), zone => zone.At(0, -2.6f));
        return leaf.With<Holdable>(h =>
        {
            (h.inputNeeded, h.boneF, h.toHide) = (leaf.GetBelow<InputNeeded>(true), leaf.Get<BoneFollower>(), leaf.Transform.Find("Leaf").Object);
            (h.inputToMakeAction, h.inputSprite, h.autoGetFirstPlayer, h.canBeStolen) =
                (ActionId.Controlled_Action, Drawings.Art("embers/clay/mint-leaf"), atOnce, true);
            h.useGlyph = leaf.Transform.Find("Glyph").Object;
            (h.waitToBeGrabbedAnim, h.toPlayIdle, h.toPlayOnUse) = ("Waiting", "Held", "Waved");
            (h.baseOffset, h.offsetOnUse, h.useDuration) = (new(-0.8f, -0.3f), new(0.4f, -0.2f), 1);
            (h.fxOnTeleport, h.fxOnUse, h.fxOnUseOffset) = (FightEffects.HandOver, ClayEffects.MintBreath, new(1, 0, -0.2f));
        }).With<LavaToStoneFan>(f => (f.holdable, f.allLava) = (leaf.Get<Holdable>(), leaf.GetBelow<CollidingEnumerator>(true)));
    }

    static AnimatorGraph MakeGraph()
    {
        var graph = new AnimatorGraph { Name = "MintLeaf" };
        var layer = graph.Layer("Base");
        layer.State("Waiting", new ObjectClip("Waiting", 3, true).Turn("Leaf", (0, -5), (1.2f, 5), (2.1f, -5), (2.2f, 9), (2.35f, -12), (2.5f, 6), (3, -5)));
        layer.State("Held", new ObjectClip("Held", 1.6f, true).Turn("Leaf", (0, 24), (0.8f, 32), (1.6f, 24)));
        layer.State("Waved", new ObjectClip("Waved", 0.9f).Turn("Leaf", (0, 28), (0.1f, 50), (0.26f, -62), (0.42f, 12), (0.56f, -52), (0.9f, 28)))
            .To("Held").AtEnd();
        return graph;
    }
}
