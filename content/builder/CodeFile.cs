using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Security.Cryptography;
using System.Text;

namespace Brondelix.Content;

/// One assembly, described by names instead of metadata numbers, because those shift with every change.
public sealed class CodeFile
{
    readonly Assembly assembly;
    readonly PEReader image;
    readonly MetadataReader code;
    readonly Lazy<ILookup<string, MethodDefinitionHandle>> methods;
    readonly CodeNames names;
    readonly Dictionary<string, byte[]> methodHashes = new();
    byte[] typesHash;

    public CodeFile(Assembly assembly) : this(File.ReadAllBytes(assembly.Location)) => this.assembly = assembly;

    public CodeFile(byte[] file)
    {
        FileHash = Convert.ToHexStringLower(SHA256.HashData(file));
        image = new(new MemoryStream(file));
        code = image.GetMetadataReader();
        names = new(image, code);
        methods = new(() => code.MethodDefinitions.ToLookup(each => Code.NameOf(names.NameOf(code.GetMethodDefinition(each).GetDeclaringType()),
            code.GetString(code.GetMethodDefinition(each).Name))));
    }

    /// A hash of the whole file.
    public string FileHash { get; }

    public IEnumerable<MethodBase> FindMethods(string name) =>
        methods.Value[name].Select(each => assembly.ManifestModule.ResolveMethod(MetadataTokens.GetToken(each)));

    /// A hash of what these methods do, and of all that other code can see of the types.
    public string HashOf(IEnumerable<string> names)
    {
        lock (methodHashes)
        {
            using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            sum.AppendData(typesHash ??= SHA256.HashData(Encoding.UTF8.GetBytes(DescribeTypes())));
            foreach (string name in names.Order(StringComparer.Ordinal)) sum.AppendData(HashOf(name));
            return Convert.ToHexStringLower(sum.GetHashAndReset());
        }
    }

    /// Whether any method reads this field. Setting it doesn't count.
    public bool Reads(FieldInfo field)
    {
        var name = $"{field.DeclaringType.FullName}::{field.Name} ";
        string[] reading = [.. new[] { OpCodes.Ldfld, OpCodes.Ldflda, OpCodes.Ldsfld }.Select(code => $"\n{(ushort)code.Value} {name}")];
        return code.MethodDefinitions.Select(DescribeMethod).Any(text => Array.Exists(reading, text.Contains));
    }

    // Each result is kept, because it is needed again at the end of the build.
    byte[] HashOf(string name)
    {
        if (methodHashes.TryGetValue(name, out var known)) return known;
        var texts = methods.Value[name].Select(DescribeMethod).ToArray();
        return methodHashes[name] = texts.Length == 0 ? [] : SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(texts)));
    }

    // All types with their members and attributes, but without method bodies and without what the compiler adds.
    // Private members without attributes are left out, as no other code finds them. Fields of structs stay in, because structs are stored whole.
    string DescribeTypes()
    {
        var all = new StringBuilder();
        foreach (var handle in code.TypeDefinitions)
        {
            var type = code.GetTypeDefinition(handle);
            var name = names.NameOf(handle);
            if (name.Contains('<')) continue;
            bool isValue = names.Text(type.BaseType) == typeof(ValueType).FullName;
            all.Append($"\n{name} {type.Attributes} {names.Text(type.BaseType)}{DescribeAttributes(type.GetCustomAttributes())}");
            foreach (var part in type.GetInterfaceImplementations()) all.Append(names.Text(code.GetInterfaceImplementation(part).Interface)).Append(' ');
            foreach (var part in type.GetFields())
            {
                var value = code.GetFieldDefinition(part);
                var marks = DescribeAttributes(value.GetCustomAttributes());
                if (!isValue && marks == "" && (value.Attributes & FieldAttributes.FieldAccessMask) == FieldAttributes.Private) continue;
                all.Append($"\n{names.Text(part)} {value.Attributes}{marks}");
                if (value.GetDefaultValue() is { IsNil: false } constant) all.Append(Hex(code.GetConstant(constant).Value));
            }
            foreach (var part in type.GetMethods())
            {
                var method = code.GetMethodDefinition(part);
                var marks = DescribeAttributes(method.GetCustomAttributes());
                if (code.GetString(method.Name)[0] == '<' || marks == "" && code.GetString(method.Name)[0] != '.' && (method.Attributes & MethodAttributes.MemberAccessMask) == MethodAttributes.Private) continue;
                all.Append($"\n{names.Text(part)} {method.Attributes} {method.ImplAttributes}{marks}");
                foreach (var each in method.GetParameters().Select(code.GetParameter))
                {
                    all.Append($" {code.GetString(each.Name)}{DescribeAttributes(each.GetCustomAttributes())}");
                    if (each.GetDefaultValue() is { IsNil: false } constant) all.Append(Hex(code.GetConstant(constant).Value));
                }
            }
            foreach (var part in type.GetProperties())
                all.Append($"\n{code.GetString(code.GetPropertyDefinition(part).Name)}{DescribeAttributes(code.GetPropertyDefinition(part).GetCustomAttributes())}");
        }
        var resources = image.PEHeaders.CorHeader.ResourcesDirectory;
        if (resources.Size > 0) all.Append(Convert.ToHexString(SHA256.HashData(image.GetSectionData(resources.RelativeVirtualAddress).GetContent(0, resources.Size).AsSpan())));
        return all.ToString();
    }

    string DescribeAttributes(CustomAttributeHandleCollection marks) =>
        string.Concat(marks.Select(code.GetCustomAttribute).Select(mark => (names.Text(mark.Constructor), mark.Value)).Where(mark => !mark.Item1.StartsWith("System.Runtime.CompilerServices.", StringComparison.Ordinal))
            .Select(mark => $" [{mark.Item1} {Hex(mark.Value)}]"));

    string Hex(BlobHandle blob) => Convert.ToHexString(code.GetBlobBytes(blob));

    // The body of a method as text.
    string DescribeMethod(MethodDefinitionHandle handle)
    {
        var method = code.GetMethodDefinition(handle);
        var all = new StringBuilder("\n").Append(names.Text(handle)).Append(method.ImplAttributes);
        if (method.RelativeVirtualAddress == 0) return all.ToString();
        var body = image.GetMethodBody(method.RelativeVirtualAddress);
        all.Append(body.LocalVariablesInitialized ? " cleared " : " ").Append(names.Text(body.LocalSignature));
        foreach (var part in body.ExceptionRegions)
            all.Append($" {part.Kind} {part.TryOffset} {part.TryLength} {part.HandlerOffset} {part.HandlerLength} {part.FilterOffset} {names.Text(part.CatchType)}");
        for (var from = body.GetILReader(); from.RemainingBytes > 0;)
        {
            int step = from.ReadByte();
            if (step == 0xfe) step = step << 8 | from.ReadByte();
            all.Append('\n').Append(step).Append(' ');
            switch (GenericCalls.Operands[step])
            {
                case OperandType.InlineNone: break;
                case OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar: all.Append(from.ReadByte()); break;
                case OperandType.InlineVar: all.Append(from.ReadInt16()); break;
                case OperandType.InlineI8 or OperandType.InlineR: all.Append(from.ReadInt64()); break;
                case OperandType.InlineString: all.Append(code.GetUserString(MetadataTokens.UserStringHandle(from.ReadInt32() & 0xffffff))); break;
                case OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok or OperandType.InlineSig:
                    all.Append(names.Text(MetadataTokens.EntityHandle(from.ReadInt32())));
                    break;
                case OperandType.InlineSwitch:
                    for (int left = from.ReadInt32(); left > 0; left--) all.Append(from.ReadInt32()).Append(' ');
                    break;
                default: all.Append(from.ReadInt32()); break;
            }
        }
        return all.ToString();
    }
}
