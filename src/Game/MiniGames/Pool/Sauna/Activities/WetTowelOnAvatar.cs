using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>Puts drops all over the doll when the wet towel touches her. The towel stays in the hand.</summary>
sealed class WetTowelOnAvatar(Tool tool, Towel towel, IReadOnlyList<WaterDrop> waterDrops) : Component
{
    protected override void OnEnable() => tool.OnInteractiveZoneEnter += Wipe;

    protected override void OnDisable() => tool.OnInteractiveZoneEnter -= Wipe;

    void Wipe(InteractiveType place)
    {
        if (place != InteractiveType.Avatar || !towel.IsWet) return;
        AudioController.PlaySound("sfx_wipe_wet_towel");
        foreach (var drop in waterDrops) drop.Activate();
    }
}
