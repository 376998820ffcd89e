using Brondelix.Content;

/// Blocks that count hits and burst into pieces.
public class BurstingBlocks : RideTest
{
    static DestructibleGPE Block(Action<DestructibleGPE> set)
    {
        var template = SceneBuilding.Template("Block").With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(3, 6), new(0, 3), true))
            .Child("Pieces", all => all.Child("Piece", o => o.At(0, 3).With<SpriteRenderer>().With<RigidBody>(b => b.GravityScale = 0).With<CircleCollider>()))
            .With<DestructibleGPE>(b => (b.visualRoot, b.getAllRenderer, b.physicForce, b.physicDuration) = (b.Transform.Find("Pieces"), false, 10, 2)).Tuned(set);
        var block = Put(template, 4).Get<DestructibleGPE>();
        block.visibleRendererCounter = 1;
        Wait(0.2f);
        return block;
    }

    static void Strike()
    {
        Tap(KeyCode.J);
        Wait(0.8f);
    }

    [Fact]
    public void TheLastHitBurstsABlockAndItsPiecesFade()
    {
        var block = Block(b => b.hitBeforeExplode = 2);
        var piece = block.GetBelow<SpriteRenderer>();
        Strike();
        Assert.True(block.IsExplosible);
        Strike();
        Assert.True(!block.IsExplosible && piece.Transform.Position.X > 7 && piece.color.A == 1);
        Wait(0.8f);
        Assert.InRange(piece.color.A, 0.1f, 0.9f);
        Wait(1);
        Assert.True(block.isDestroyCompleted && !piece.Object.Active);

        block.ResetDestructible();
        Wait(0.2f);
        Assert.True(block.IsExplosible && piece.Object.ActiveInHierarchy && piece.color.A == 1);
        Assert.Equal(new(4, 3, 0), piece.Transform.Position);
    }

    [Theory, InlineData(nameof(DestructibleGPE.isPellwinOnly), true), InlineData(nameof(DestructibleGPE.noPlayerCanHit), true), InlineData(nameof(DestructibleGPE.crushAttackOnly), false)]
    public void SomeBlocksWithstandRaskosBlow(string rule, bool tellsHim)
    {
        var block = Block(b => typeof(DestructibleGPE).GetField(rule).SetValue(b, true));
        bool wasTold = false;
        block.soundWhenCantHit = "Thing_Struck";
        Audio.EventFired += (name, _, _) => wasTold |= name == block.soundWhenCantHit;
        Strike();
        Assert.Equal((true, tellsHim), (block.IsExplosible, wasTold));
    }

    [Fact]
    public void SomeBlocksBurstOnlyUnderACrushFromAbove()
    {
        var block = Block(b => b.crushAttackOnly = true);
        hero.SetPosition(block.Transform.Position + new Vector3(0, 16, 0));
        Wait(0.1f);
        Press(KeyCode.S);
        Tap(KeyCode.J, 1.5f);
        Assert.False(block.IsExplosible);
    }

    [Theory, InlineData(-1, true), InlineData(1, false)]
    public void RunningPastBurstsOnlyBlocksThatCountTouches(int touches, bool lasts)
    {
        var block = Block(b => b.touchBeforeExplode = touches);
        Tap(KeyCode.D, 0.5f);
        Assert.Equal(lasts, block.IsExplosible);
    }

    [Theory, InlineData(4, false), InlineData(10.5f, true)]
    public void ABlockOffScreenRestsAndIsRebuiltAfterAWhile(float away, bool isWhole)
    {
        var block = Block(b => b.autoResetOffCam = true);
        block.RightExplosion();
        Wait(0.5f);
        block.visibleRendererCounter = 0;
        float progress = block.AnimationTime;
        Wait(away);
        Assert.Equal(progress, block.AnimationTime);
        block.visibleRendererCounter = 1;
        Wait(0.1f);
        Assert.Equal((isWhole, isWhole, isWhole), (block.IsExplosible, block.Get<Collider>().Enabled, block.visualRoot.Object.Active));
    }
}
