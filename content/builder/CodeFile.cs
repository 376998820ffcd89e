using System.Collections.Immutable;
using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Brondelix.Content;

/// One assembly, told in words that stay the same while what they tell of does: its own numbers shift with every change.
public sealed class CodeFile : ISignatureTypeProvider<string, object>
{
    readonly Assembly assembly;
    readonly PEReader image;
    readonly MetadataReader code;
    readonly Lazy<ILookup<string, MethodDefinitionHandle>> methods;
    readonly Dictionary<EntityHandle, string> told = new();
    readonly Dictionary<string, byte[]> sums = new();
    readonly StringBuilder text = new();
    byte[] outside;

    public CodeFile(Assembly assembly) : this(File.ReadAllBytes(assembly.Location)) => this.assembly = assembly;

    public CodeFile(byte[] file)
    {
        Bytes = Convert.ToHexStringLower(SHA256.HashData(file));
        image = new(new MemoryStream(file));
        code = image.GetMetadataReader();
        methods = new(() => code.MethodDefinitions.ToLookup(each => Code.NameOf(NameOf(code.GetMethodDefinition(each).GetDeclaringType()),
            code.GetString(code.GetMethodDefinition(each).Name))));
    }

    /// Changes with every byte.
    public string Bytes { get; }

    public IEnumerable<MethodBase> Find(string name) =>
        methods.Value[name].Select(each => assembly.ManifestModule.ResolveMethod(MetadataTokens.GetToken(each)));

    /// Changes with what these methods do, and with all that can be seen of types without running them.
    public string SumOf(IEnumerable<string> names)
    {
        lock (sums)
        {
            using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            sum.AppendData(outside ??= HashOf(Outside()));
            foreach (string name in names.Order(StringComparer.Ordinal)) sum.AppendData(SumOf(name));
            return Convert.ToHexStringLower(sum.GetHashAndReset());
        }
    }

    // Asked for again and again: each build looks before and after, and so does each batch of the stock.
    byte[] SumOf(string name)
    {
        if (sums.TryGetValue(name, out var known)) return known;
        text.Clear();
        foreach (var method in methods.Value[name]) Tell(method, text);
        return sums[name] = text.Length == 0 ? [] : HashOf(text);
    }

    // Without making it a single string: the texts of a whole game would fill the memory.
    static byte[] HashOf(StringBuilder text)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var part in text.GetChunks()) sum.AppendData(MemoryMarshal.AsBytes(part.Span));
        return sum.GetHashAndReset();
    }

    // All types with their members and marks, but without what methods do, and without what the compiler adds for them.
    // What is private and bears no mark is found by nobody else, but for the fields of values: they are stored whole.
    StringBuilder Outside()
    {
        var all = new StringBuilder();
        foreach (var handle in code.TypeDefinitions)
        {
            var type = code.GetTypeDefinition(handle);
            var name = NameOf(handle);
            if (name.Contains('<')) continue;
            bool isValue = Text(type.BaseType) == typeof(ValueType).FullName;
            all.Append($"\n{name} {type.Attributes} {Text(type.BaseType)}{Marks(type.GetCustomAttributes())}");
            foreach (var part in type.GetInterfaceImplementations()) all.Append(Text(code.GetInterfaceImplementation(part).Interface)).Append(' ');
            foreach (var part in type.GetFields())
            {
                var value = code.GetFieldDefinition(part);
                var marks = Marks(value.GetCustomAttributes());
                if (!isValue && marks == "" && (value.Attributes & FieldAttributes.FieldAccessMask) == FieldAttributes.Private) continue;
                all.Append($"\n{Text(part)} {value.Attributes}{marks}");
                if (value.GetDefaultValue() is { IsNil: false } constant) all.Append(Hex(code.GetConstant(constant).Value));
            }
            foreach (var part in type.GetMethods())
            {
                var method = code.GetMethodDefinition(part);
                var marks = Marks(method.GetCustomAttributes());
                if (code.GetString(method.Name)[0] == '<' || marks == "" && code.GetString(method.Name)[0] != '.' && (method.Attributes & MethodAttributes.MemberAccessMask) == MethodAttributes.Private) continue;
                all.Append($"\n{Text(part)} {method.Attributes} {method.ImplAttributes}{marks}");
                foreach (var each in method.GetParameters().Select(code.GetParameter))
                {
                    all.Append($" {code.GetString(each.Name)}{Marks(each.GetCustomAttributes())}");
                    if (each.GetDefaultValue() is { IsNil: false } constant) all.Append(Hex(code.GetConstant(constant).Value));
                }
            }
            foreach (var part in type.GetProperties())
                all.Append($"\n{code.GetString(code.GetPropertyDefinition(part).Name)}{Marks(code.GetPropertyDefinition(part).GetCustomAttributes())}");
        }
        var resources = image.PEHeaders.CorHeader.ResourcesDirectory;
        if (resources.Size > 0) all.Append(Convert.ToHexString(SHA256.HashData(image.GetSectionData(resources.RelativeVirtualAddress).GetContent(0, resources.Size).AsSpan())));
        return all;
    }

    string Marks(CustomAttributeHandleCollection marks) =>
        string.Concat(marks.Select(code.GetCustomAttribute).Select(mark => (Text(mark.Constructor), mark.Value)).Where(mark => !mark.Item1.StartsWith("System.Runtime.CompilerServices.", StringComparison.Ordinal))
            .Select(mark => $" [{mark.Item1} {Hex(mark.Value)}]"));

    string Hex(BlobHandle blob) => Convert.ToHexString(code.GetBlobBytes(blob));

    string NameOf(TypeDefinitionHandle handle)
    {
        var type = code.GetTypeDefinition(handle);
        var name = Code.Lasting(code.GetString(type.Name));
        if (type.GetDeclaringType() is { IsNil: false } outer) return $"{NameOf(outer)}+{name}";
        return type.Namespace.IsNil ? name : $"{code.GetString(type.Namespace)}.{name}";
    }

    string Text(EntityHandle of)
    {
        if (of.IsNil) return "";
        if (!told.TryGetValue(of, out var known)) told[of] = known = TextAnew(of);
        return known;
    }

    string TextAnew(EntityHandle of)
    {
        switch (of.Kind)
        {
            case HandleKind.TypeDefinition: return NameOf((TypeDefinitionHandle)of);
            case HandleKind.TypeReference: return GetTypeFromReference(code, (TypeReferenceHandle)of, 0);
            case HandleKind.TypeSpecification: return code.GetTypeSpecification((TypeSpecificationHandle)of).DecodeSignature(this, null);
            case HandleKind.StandaloneSignature: return Text(code.GetStandaloneSignature((StandaloneSignatureHandle)of).DecodeMethodSignature(this, null));
            case HandleKind.FieldDefinition:
                var field = code.GetFieldDefinition((FieldDefinitionHandle)of);
                return $"{NameOf(field.GetDeclaringType())}::{Code.Lasting(code.GetString(field.Name))} {field.DecodeSignature(this, null)}";
            case HandleKind.MethodDefinition:
                var method = code.GetMethodDefinition((MethodDefinitionHandle)of);
                return $"{NameOf(method.GetDeclaringType())}::{Code.Lasting(code.GetString(method.Name))} {Text(method.DecodeSignature(this, null))}";
            case HandleKind.MemberReference:
                var member = code.GetMemberReference((MemberReferenceHandle)of);
                var signature = member.GetKind() == MemberReferenceKind.Field ? member.DecodeFieldSignature(this, null) : Text(member.DecodeMethodSignature(this, null));
                return $"{Text(member.Parent)}::{Code.Lasting(code.GetString(member.Name))} {signature}";
            case HandleKind.MethodSpecification:
                var made = code.GetMethodSpecification((MethodSpecificationHandle)of);
                return $"{Text(made.Method)}[{string.Join(',', made.DecodeSignature(this, null))}]";
            default: throw new NotSupportedException($"Code that names a {of.Kind}");
        }
    }

    static string Text(MethodSignature<string> of) =>
        $"{of.Header} {of.GenericParameterCount} {of.ReturnType}({string.Join(',', of.ParameterTypes)}){of.RequiredParameterCount}";

    // What a method does.
    void Tell(MethodDefinitionHandle handle, StringBuilder all)
    {
        var method = code.GetMethodDefinition(handle);
        all.Append('\n').Append(Text(handle)).Append(method.ImplAttributes);
        if (method.RelativeVirtualAddress == 0) return;
        var body = image.GetMethodBody(method.RelativeVirtualAddress);
        if (body.LocalVariablesInitialized) all.Append(" cleared");
        if (!body.LocalSignature.IsNil) all.AppendJoin(',', code.GetStandaloneSignature(body.LocalSignature).DecodeLocalSignature(this, null));
        foreach (var part in body.ExceptionRegions)
            all.Append($" {part.Kind} {part.TryOffset} {part.TryLength} {part.HandlerOffset} {part.HandlerLength} {part.FilterOffset} {Text(part.CatchType)}");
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
                    all.Append(Text(MetadataTokens.EntityHandle(from.ReadInt32())));
                    break;
                case OperandType.InlineSwitch:
                    for (int left = from.ReadInt32(); left > 0; left--) all.Append(from.ReadInt32()).Append(' ');
                    break;
                default: all.Append(from.ReadInt32()); break;
            }
        }
    }

    public string GetTypeFromDefinition(MetadataReader reader, TypeDefinitionHandle handle, byte kind) => NameOf(handle);

    public string GetTypeFromReference(MetadataReader reader, TypeReferenceHandle handle, byte kind)
    {
        var type = code.GetTypeReference(handle);
        var name = Code.Lasting(code.GetString(type.Name));
        if (type.ResolutionScope.Kind == HandleKind.TypeReference) return $"{GetTypeFromReference(reader, (TypeReferenceHandle)type.ResolutionScope, kind)}+{name}";
        return type.Namespace.IsNil ? name : $"{code.GetString(type.Namespace)}.{name}";
    }

    public string GetTypeFromSpecification(MetadataReader reader, object context, TypeSpecificationHandle handle, byte kind) =>
        code.GetTypeSpecification(handle).DecodeSignature(this, context);

    public string GetPrimitiveType(PrimitiveTypeCode type) => type.ToString();
    public string GetSZArrayType(string of) => of + "[]";
    public string GetArrayType(string of, ArrayShape shape) => $"{of}[{shape.Rank}]";
    public string GetByReferenceType(string of) => of + "&";
    public string GetPointerType(string of) => of + "*";
    public string GetPinnedType(string of) => of + " pinned";
    public string GetModifiedType(string modifier, string of, bool isRequired) => $"{of} {modifier}";
    public string GetFunctionPointerType(MethodSignature<string> of) => $"*{Text(of)}";
    public string GetGenericInstantiation(string of, ImmutableArray<string> types) => $"{of}[{string.Join(',', types)}]";
    public string GetGenericMethodParameter(object context, int index) => "!!" + index;
    public string GetGenericTypeParameter(object context, int index) => "!" + index;
}
