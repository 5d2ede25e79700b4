using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Reads JSON that others have written. All damage is found at once and comes as a <see cref="JsonException"/>.</summary>
static class ForeignJson
{
    // else found only when the object is first used, wherever that is
    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    public static JsonNode? Parse(string text)
    {
        var node = JsonNode.Parse(text, documentOptions: strict);
        try
        {
            ReadTexts(new(Encoding.UTF8.GetBytes(text)));
            return node;
        }
        catch (InvalidOperationException fault)
        {
            throw new JsonException(fault.Message, fault);
        }
    }

    // Half a letter, such as "\ud800", is sound JSON and no text.
    static void ReadTexts(Utf8JsonReader reader)
    {
        while (reader.Read())
            if (reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName)
                reader.GetString();
    }
}
