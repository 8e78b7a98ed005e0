using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>Data objects hold the names of their sprites. One that was never drawn has no size and shows nothing.</summary>
internal sealed class SpriteByName : JsonConverter<Sprite>
{
    public override Sprite Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var name = reader.GetString() ?? "";
        return Host.Current.Assets.Sprite(name) ?? new Sprite { Name = name, Size = Vector2.Zero };
    }

    public override void Write(Utf8JsonWriter writer, Sprite value, JsonSerializerOptions options) => writer.WriteStringValue(value.Name);
}
