namespace Common.Economy.Prices;

// Each group of prices, with its members by their names in the configuration.

public enum BallPriceType : byte { Common, UnCommon, Rare, RefreshCommon, RefreshUnCommon, RefreshRare }

public enum MasterBallType : byte { Nails, Barber, FittingRoom, CreateAccessory, CreateCloth, MakeUp }

/// <summary>The dolls' prices. The configuration names them without "Doll".</summary>
public enum DollPriceType : byte { DollCommon, DollUnCommon, DollRare }

public enum FirstFloorType : byte { MakeUp, Barber, Nails, FittingRoom, CreateAccessory, CreateCloth }

public enum SecondFloorType : byte
{
    ConnectPair, Gym, FreshBar, Pinball, AirHockeyWin, AirHockeyLoose, PachinkoWin, PachinkoLoose, FallingBlocks,
}

public enum ThirdFloorType : byte { Sauna, Spa, Aerobic, VolleyballWin, VolleyballLoose, CompetitionWin, CompetitionLoose }
