using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls.Dialogs;
using Game.Reception.Halls;

namespace Game.Reception.Salon.Furniture;

/// <summary>The barber's chair with its basin: the water runs while both faucets are open.</summary>
public sealed class WashChairTaker : Place
{
    const float Open = 75, TurnSeconds = 0.25f;

    int faucetCounter;

    /// <summary>The streams of water, one below each faucet.</summary>
    public required Node[] Water { get; init; }

    /// <summary>The two faucets.</summary>
    public required Fixture[] Faucets { get; init; }

    /// <summary>The levers, one on each faucet; a lever lies on its side while its faucet is open.</summary>
    public required Node[] Levers { get; init; }

    protected override void OnEnable()
    {
        StartBarberPersonageDialog.openWater += Play;
        StartBarberPersonageDialog.closeWater += Stop;
    }

    protected override void OnDisable()
    {
        StartBarberPersonageDialog.openWater -= Play;
        StartBarberPersonageDialog.closeWater -= Stop;
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var faucet in Faucets) faucet.Switched += Turn;
        Flow(false);
        Water[0].Add(new HeardNear("sfx_washing_far", 1));
    }

    /// <summary>Sets the water back to what the faucets say, as the barber may have been interrupted.</summary>
    protected override void Left(Activity target)
    {
        base.Left(target);
        Flow(faucetCounter == Faucets.Length);
    }

    void Turn(bool open)
    {
        if (open) PlayWash();
        else StopWash();
        ShowLevers(false);
    }

    public void PlayWash()
    {
        faucetCounter = Math.Min(faucetCounter + 1, Faucets.Length);
        if (faucetCounter == Faucets.Length) Play();
    }

    public void StopWash()
    {
        faucetCounter = Math.Max(faucetCounter - 1, 0);
        if (faucetCounter == 0) Stop();
    }

    public void Play() => Flow(true);

    public void Stop() => Flow(false);

    /// <param name="all">True to show both levers open, because the barber opens both.</param>
    void ShowLevers(bool all)
    {
        for (var i = 0; i < Levers.Length; i++) Levers[i].TurnTo(all || Faucets[i].isActive ? Open : 0, TurnSeconds);
    }

    void Flow(bool on)
    {
        foreach (var node in Water) node.Active = on;
        ShowLevers(on);
    }
}
