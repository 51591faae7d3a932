using System.Text.Json;

namespace Common.Characters.Customing;

/// <summary>One character of the row; a tap chooses it.</summary>
public sealed class ChoosableCharacter : Component, IPointerClick
{
    public event Action<ChoosableCharacter>? Click;

    public CharacterAppereance AppereanceData { get; private set; } = CharacterAppereance.New;

    protected override void OnCreate() => UpdateAppereance();

    public void UpdateAppereance() => AppearenceData.Dress(Node.Require<Skeleton>(), AppereanceData);

    public void SaveAppereance(CharacterAppereance appereance)
    {
        AppereanceData = appereance;
        UpdateAppereance();
    }

    public string SaveToJSON() => JsonSerializer.Serialize(AppereanceData);

    /// <summary>Reads the look from JSON. A text that holds none leaves the present look.</summary>
    public void LoadFromJSON(string json)
    {
        try
        {
            if (JsonSerializer.Deserialize<CharacterAppereance>(json) is { } read) SaveAppereance(read);
        }
        catch (JsonException exception)
        {
            Log.Error(exception, "reading a character's look");
        }
    }

    public void Choose() => Click?.Invoke(this);

    public void OnPointerClick(PointerEvent e) => Choose();
}
