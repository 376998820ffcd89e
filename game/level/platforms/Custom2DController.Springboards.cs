// The builder's checks of the jumps that springboards use.
public partial class Custom2DController : IChecked
{
    const int ButtonJumpCount = 2;                  // the jump button uses the first two jumps of the table

    public IEnumerable<Mistake> SetupMistakes() =>
        from name in new[] { BouncingPlatform.PlainJump, BouncingPlatform.HighJump }
        let index = BouncingPlatform.GetJumpID(this, name)
        where index is >= 0 and < ButtonJumpCount
        select new Mistake(nameof(jumpValues), $"holds \"{name}\" at {index}, where the jump button would use it: move it to {ButtonJumpCount} or later");
}
