using System.Text.Json;
using System.Text.Json.Serialization;

namespace Content.Sounds;

/// <summary>
/// A value that moves. In JSON 0.5 stays as it is, and [400, 0.3, 2000, 1, 100] goes from 400
/// to 2000 within 0.3 seconds, then to 100 within one more second, and stays there.
/// </summary>
[JsonConverter(typeof(FromJson))]
public sealed class Contour(params double[] legs)
{
    public static implicit operator Contour(double value) => new(value);

    public double At(double time)
    {
        var value = legs[0];
        for (var i = 1; i < legs.Length; i += 2)
        {
            if (time < legs[i])
                return value + (legs[i + 1] - value) * time / legs[i];
            time -= legs[i];
            value = legs[i + 1];
        }
        return value;
    }

    private sealed class FromJson : JsonConverter<Contour>
    {
        public override Contour Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number)
                return reader.GetDouble();
            var legs = JsonSerializer.Deserialize<double[]>(ref reader, options)!;
            return legs.Length % 2 == 1 ? new Contour(legs) : throw new JsonException("a curve goes: value, seconds, value, seconds, value");
        }

        public override void Write(Utf8JsonWriter writer, Contour curve, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
