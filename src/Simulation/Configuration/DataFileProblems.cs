/*
 * Turns the mistakes in a data file into a list of problems, each with its path, line and what was
 * expected there. Find starts a search of its own for each call and deserializes the text only for
 * the errors this raises; the resulting object is dropped. The error handler notes a value that
 * doesn't fit and lets the reader go on, while broken syntax ends the reading. Expected and
 * Describe word the advice from the same contracts that the serializer uses.
 */
using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Simulation.Configuration;

/// <summary>Reads a data file to its end, whatever stands in it, and notes each place that doesn't fit.</summary>
internal sealed class DataFileProblems
{
    private const int NamesWorthListing = 25;

    /// <summary>How the reader's complaints about a value begin; the others are about the text's form.</summary>
    private const string Unconvertible = "Could not convert";

    /// <summary>
    /// Shared by the serializer and the advice, so the names listed are the ones the reader
    /// accepts.
    /// </summary>
    private static readonly QELContractResolver Contracts = new();

    private readonly string _file;
    private readonly List<DataProblem> _problems = [];

    private DataFileProblems(string file) => _file = file;

    /// <param name="known">Why the file could not be read; stands alone if the second reading finds nothing.</param>
    public static IReadOnlyList<DataProblem> Find<T>(string file, string text, bool unknownKeys, Exception? known = null)
    {
        var search = new DataFileProblems(file);
        search.Read<T>(text, unknownKeys);
        if (search._problems.Count == 0 && known is not null) search.Note(known, "", $"the fields of {typeof(T).Name}", 0);
        return search._problems;
    }

    private void Read<T>(string text, bool unknownKeys)
    {
        using var reader = new JsonTextReader(new StringReader(text));
        var serializer = JsonSerializer.Create(new()
        {
            ContractResolver = Contracts,
            SerializationBinder = new JsonTypes(),
            DateParseHandling = DateParseHandling.None,
            MissingMemberHandling = unknownKeys ? MissingMemberHandling.Error : MissingMemberHandling.Ignore,
            Error = (_, args) =>
            {
                var context = args.ErrorContext;
                // Left unhandled, a syntax error travels up to the catch below and is noted once
                // there. A failed conversion is the same type of exception, but the reader can go
                // on after it, so only the message tells them apart.
                if (context.Error is JsonReaderException e && !e.Message.StartsWith(Unconvertible, StringComparison.Ordinal)) return;

                Note(context.Error, context.Path, Expected(context), reader.LineNumber);
                // Without this the error would be raised again for each enclosing object and end
                // the reading.
                context.Handled = true;
            },
        });

        try { serializer.Deserialize<T>(reader); }
        // Behind a missing bracket or quote nothing can be read for what it is.
        catch (JsonReaderException e) { Note(e, e.Path ?? "", "what stands before it to be closed, with a comma to the next", reader.LineNumber); }
    }

    private void Note(Exception error, string path, string expected, int line)
    {
        // The path has its own field.
        var wrong = error.Message.Split(" Path '")[0].TrimEnd('.', ' ');
        _problems.Add(new(_file, path, wrong, expected, line));
    }

    private static string Expected(ErrorContext error)
    {
        if (error.Error is ArgumentException) return "each key once";
        if (error.OriginalObject is not { } holder) return "a value that fits";
        // A list or dictionary has no named fields, so its last type argument tells what an entry
        // should be: int for a Dictionary<string, int>. An array has no type arguments and gets
        // the general answer.
        if (Contracts.ResolveContract(holder.GetType()) is not JsonObjectContract contract)
            return Describe(holder.GetType().GetGenericArguments().LastOrDefault());

        // A known field is described by its type; for an unknown or ignored key the usable names
        // are listed instead.
        return error.Member is string name && contract.Properties.GetClosestMatchProperty(name) is { Ignored: false } member
            ? Describe(member.PropertyType)
            : NameFields(contract);
    }

    private static string NameFields(JsonObjectContract contract)
    {
        var names = contract.Properties.Where(property => !property.Ignored).Select(property => property.PropertyName).ToList();
        // Up to 25 names are written out; from 26 on only the type is named.
        return names.Count > NamesWorthListing ? $"a field of {contract.UnderlyingType.Name}" : $"one of {string.Join(", ", names)}";
    }

    private static string Describe(Type? type)
    {
        // An int? is described as an int.
        type = type is null ? null : Nullable.GetUnderlyingType(type) ?? type;
        if (type is null) return "a value that fits";
        if (type.IsEnum) return $"one of {string.Join(", ", Enum.GetNames(type))}";
        if (type == typeof(string)) return "a text";
        if (type == typeof(bool)) return "true or false";
        if (type == typeof(int) || type == typeof(long)) return "a whole number";
        if (type == typeof(float) || type == typeof(decimal)) return "a number";
        if (type == typeof(QelTimespan) || type == typeof(Timestamp)) return "a whole number of milliseconds";
        // The order matters: dictionaries and strings can be enumerated too, so they must be
        // caught before the test for lists.
        if (typeof(IDictionary).IsAssignableFrom(type)) return "entries with names in braces";
        if (typeof(IEnumerable).IsAssignableFrom(type)) return "a list in square brackets";
        // An abstract type can't be created itself, so the concrete subclasses in its assembly are
        // offered by full name.
        if (type.IsAbstract)
            return $"one of {string.Join(", ", type.Assembly.GetTypes().Where(kind => kind.IsSubclassOf(type) && !kind.IsAbstract).Select(kind => kind.FullName))}";
        return Contracts.ResolveContract(type) is JsonObjectContract contract ? $"braces with {NameFields(contract)}" : $"a {type.Name}";
    }
}
