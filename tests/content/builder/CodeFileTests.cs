using System.Reflection;
using System.Reflection.Emit;
using Brondelix.Content;

public class CodeFileTests
{
    /// Makes a class `Wasp`: `Greet` runs while the content is built, `Fight` only in the game. Returns the checksum of what the build runs.
    static string SumOf(string greeting = "Hello", string cry = "Ho", string field = "life")
    {
        var assembly = new PersistedAssemblyBuilder(new("creatures"), typeof(object).Assembly);
        var wasp = assembly.DefineDynamicModule("creatures").DefineType("Wasp", TypeAttributes.Public);
        wasp.DefineField(field, typeof(int), FieldAttributes.Public);
        Says("Fight", cry);                         // comes first, because a longer `cry` then moves `greeting` to another place in the file: this mustn't change the checksum
        Says("Greet", greeting);
        wasp.CreateType();
        var file = new MemoryStream();
        assembly.Save(file);
        return new CodeFile(file.ToArray()).HashOf(["Wasp::Greet"]);

        void Says(string method, string text)
        {
            var code = wasp.DefineMethod(method, MethodAttributes.Public, typeof(string), []).GetILGenerator();
            code.Emit(OpCodes.Ldstr, text);
            code.Emit(OpCodes.Ret);
        }
    }

    [Fact]
    public void Only_code_that_ran_or_shows_outside_counts()
    {
        var sum = SumOf();
        Assert.Equal(sum, SumOf(cry: "Have at you"));
        Assert.NotEqual(sum, SumOf(greeting: "Good evening"));
        Assert.NotEqual(sum, SumOf(field: "lives"));
    }
}
