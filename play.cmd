@echo off
rem Starts the game by a double click, and builds it when a source is newer.
cd /d "%~dp0"
dotnet --version >nul 2>nul
if errorlevel 1 (
  echo Please install the .NET 10 SDK first: https://dotnet.microsoft.com/download
  pause
  exit /b 1
)
echo Building Laneway, which takes a minute the first time...
dotnet publish src\Laneway -c Release -p:PublishReadyToRun=true -o src\Laneway\bin\play -nologo -v quiet -clp:ErrorsOnly
if errorlevel 1 (
  pause
  exit /b 1
)
start "" src\Laneway\bin\play\Laneway.exe
