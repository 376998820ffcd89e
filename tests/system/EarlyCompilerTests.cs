using System.Runtime;

public class EarlyCompilerTests
{
    class Foe
    {
        public virtual int Strike() => 1;
    }

    record struct Tooth(int Length);

    class Beetle : Foe
    {
        public override int Strike() => base.Strike() + Bite();
        static int Bite() => new List<Tooth> { new(2) }[0].Length;
    }

    [Fact]
    public void A_first_call_has_nothing_left_to_compile()
    {
        EarlyCompiler.Compile([typeof(Foe), typeof(Beetle), typeof(Tooth), typeof(List<>), typeof(Action)]);
        long before = JitInfo.GetCompiledMethodCount(currentThread: true);
        int damage = new Beetle().Strike();
        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        Assert.Equal((3, 0), (damage, compiled));
    }
}
