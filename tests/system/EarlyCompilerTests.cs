using System.Runtime;

public class EarlyCompilerTests
{
    class Foe
    {
        public virtual int Strike() => 1;
    }

    class Beetle : Foe
    {
        public override int Strike() => base.Strike() + Bite();
        static int Bite() => 2;
    }

    [Fact]
    public void A_first_call_has_nothing_left_to_compile()
    {
        EarlyCompiler.Compile([typeof(Foe), typeof(Beetle), typeof(List<>), typeof(Action)]);
        long before = JitInfo.GetCompiledMethodCount(currentThread: true);
        int damage = new Beetle().Strike();
        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        Assert.Equal((3, 0), (damage, compiled));
    }
}
