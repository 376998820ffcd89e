@echo off
rem Builds what changed and starts the game.
cd /d "%~dp0"
dotnet build content --nologo -v q -c Release || exit /b 1
dotnet build desktop --nologo -v q -c Release || exit /b 1
build\bin\content\release\content.exe || exit /b 1
build\bin\desktop\release\brondelix.exe %*
